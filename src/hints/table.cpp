/*
 * Joins the rule lists of the parts into one, built at the first call and shared by all later
 * ones.
 */
#include "hints/table.h"

namespace hints {

const Rules& table() {
    static const Rules rules = [] {
        Rules all = closeUps();
        // Each act hangs under one rule, so answer looks into that act's list alone.
        all.insert(all.end(), {
                                  {is("act", "1_1"), act1_1()},
                                  {is("act", "1_2"), act1_2()},
                                  {is("act", "1_3"), act1_3()},
                                  {is("act", "2_0"), act2_0()},
                                  {is("act", "2_1"), act2_1()},
                                  {is("act", "2_2"), act2_2()},
                                  {is("act", "2_3"), act2_3()},
                                  {is("act", "2_4"), act2_4()},
                              });
        return all;
    }();
    return rules;
}

}  // namespace hints
