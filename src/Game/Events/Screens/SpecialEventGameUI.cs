using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// What an event shows during a ride: after each find, for a moment, how many tokens the ride has brought. Stars of a pass
/// stand below the tokens of a festival.
/// </summary>
sealed class SpecialEventGameUI : SpecialEventPageUI
{
    const float SecondsAfterAFind = 3, RowHeight = 72;

    SpecialEventCounterUI counter = null!;

    [Template("Events/GenericSeasonalEvent/UI/GameUI")]
    static GameObject Build()
    {
        var screen = Kit.Box("FestivalInARide").Fill();
        var page = screen.Add<SpecialEventGameUI>();
        return screen.With(Kit.Panel("Tokens", Look.Glass, radius: 30).At(TopRight, -18, -222, 150, 60)
            .Outermost().And<CanvasGroup>().And<SpecialEventCounterUI>().Is(out page.counter).With(
                Kit.Icon("Icon", "gift", 66).At(Left, -10), Kit.Text("Number", "", Theme.Number.At(32)).Fill(52, 0, 10, 0)));
    }

    public override void Initialise(SpecialEventBase owner)
    {
        base.Initialise(owner);
        (counter.icon, counter.text, counter.group) =
            (counter.Object.Find("Icon")!.Get<Image>(), counter.Object.Find("Number")!.Get<Text>(), counter.Get<CanvasGroup>());
        if (owner is SpecialEventBattlePass) counter.Object.Rect.AnchoredPosition -= new Vector2(0, RowHeight);
        counter.Init("Tokens", owner.tokensCollectedIcon, () => owner.tokensCollectedThisGame, SecondsAfterAFind);
    }
}
