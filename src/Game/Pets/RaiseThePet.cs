namespace Trovano;

/// <summary>The bot goes to its pet whenever that has earned a star or a stage.</summary>
sealed class RaiseThePet : Errand
{
    public override int Urgency => 30;
    public override bool IsDue => EvolutionManager.Existing?.GetCurrentAnimalData() is { IsReady: true };

    public override Wish[] Way =>
    [
        new("EvolutionInfoUI/Upgrade", 60), new("EvolutionInfoUI/Evolve", 60),
        new("EvolutionMainUI/Ready", 50), new("Collection/Pet", 45), new("RightPanel/More", 30),
    ];
}
