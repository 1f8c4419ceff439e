/*
 * Builds the tab about a baby from two skill rows and hands their parts to the returned view.
 */
using static Engine.Anchor;

namespace Trovano;

static class BabyTab
{
    public static InfoViewBabyAnimal Build()
    {
        var root = Kit.Box("BabyView");
        var view = root.Add<InfoViewBabyAnimal>(static v => v.viewType = InfoViewType.BabyAnimal);
        // The second row starts at 98, which leaves 6 below the first.
        root.With(
            BirthScreen.Skill("lasso", "babyAlong", out view.stats).Wide(Top, 0, 92),
            BirthScreen.Skill("star", "babyForEver", out view.passivestats).Wide(Top, -98, 92).Is(out view.passiveStatsHeading));
        return view;
    }
}
