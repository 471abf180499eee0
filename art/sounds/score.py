"""Plays the scores of the music."""


def perform(text, path):
    raise NotImplementedError
