namespace Trovano;

/// <summary>What an event shows during a ride: after each find, for a moment, how many tokens the ride has brought.</summary>
sealed class SpecialEventGameUI : SpecialEventPageUI
{
    SpecialEventCounterUI counter = null!;

    [Template("Events/GenericSeasonalEvent/UI/GameUI")]
    static GameObject Build()
    {
        var screen = Kit.Box("FestivalInARide").Fill();
        var page = screen.Add<SpecialEventGameUI>();
        return screen.With(SpecialEventCounterUI.Build().Is(out page.counter));
    }

    public override void Initialise(SpecialEventBase owner)
    {
        base.Initialise(owner);
        counter.Init("Tokens", owner.tokensCollectedIcon, () => owner.tokensCollectedThisGame);
    }
}
