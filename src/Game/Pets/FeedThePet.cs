namespace Trovano;

/// <summary>The bot feeds its pet when its good mood is over, as long as it has enough diamonds.</summary>
sealed class FeedThePet : Errand
{
    static EvolutionManager? Pets => EvolutionManager.Existing;

    [Reported] static int Diamonds => Pets?.Diamond ?? 0;

    public override int Urgency => 36;

    public override bool IsDue => GM.Instance.gameState == GameState.Zoo && Pets?.GetCurrentAnimalData() is { Level: > 0, GoodStatusTimeLeft: < 1 }
        && EvolutionFeedUI.DearestMeal(Pets.Diamond) is not null;

    public override Wish[] Way =>
    [
        new($"{EvolutionFeedUI.DearestMeal(Pets!.Diamond)}/Buy", 70), new("EvolutionInfoUI/Feed", 60),
        new("EvolutionMainUI/Who", 50), new("Collection/Pet", 45), new("RightPanel/More", 30),
    ];
}
