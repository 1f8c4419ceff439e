using static Engine.Anchor;

namespace Trovano;

/// <summary>A row in the results of a run that shows how far it has brought the pet. A touch leads home, to the pet.</summary>
public sealed class EvolutionGameIconUI : Component
{
    Bar CurrRate = null!;
    Image face = null!;
    Text metres = null!;

    static AnimalEvolutionData? Pet => EvolutionManager.Existing?.GetCurrentAnimalData();

    /// <summary>True if the run has added metres, or if the pet's next star can be taken.</summary>
    public static bool HasNews => Pet is { IsMaxLevel: false } and ({ missionDeltaValue: > 0 } or { IsReady: true });

    public static GameObject Build(float height)
    {
        var row = Kit.Panel("Pet", Look.Well, radius: 22).AsRow(height);
        var icon = row.Add<EvolutionGameIconUI>();
        return row.OnClick(icon, static i => i.ToZooAndOpenUI()).OnlyOnceSeen().With(
            Kit.Icon("Sign", "egg", 72).At(Left, 10).Is(out icon.face),
            Kit.Text("Label", "", Theme.Body.At(21), Left).Term("homePet").Wide(Top, -11, 32, 88, 240),
            Kit.Text("Value", "", Theme.Head.At(28), Right).At(TopRight, -84, -10, 190, 36).Is(out icon.metres),
            Kit.Bar("Bar", 0, Hue.Teal).Wide(Bottom, 16, 24, 88, 82).Is(out icon.CurrRate),
            // Tells the player that a touch leads home, because nothing leads back to the results.
            Kit.Icon("Home", "home", 54).At(Right, -14));
    }

    public override void OnEnable()
    {
        if (Pet is not { } pet) return;
        RewardManager.Instance.SetIconSprite(face, pet.animalId, RewardType.Animal);
        metres.Value = pet.IsReady ? Texts.Get("petReady") : $"{pet.MissionProgress:N0}/{pet.GetNextStarTarget():N0}";
        Run(Fill(pet));
    }

    /// <summary>Fills the bar from its value before the run.</summary>
    Steps Fill(AnimalEvolutionData pet)
    {
        const float seconds = 1.2f;
        float before = (pet.MissionProgress - pet.missionDeltaValue) / (float)Math.Max(pet.GetNextStarTarget(), 1);
        for (float passed = 0; passed < seconds; passed += Time.RealStep)
        {
            CurrRate.Part = float.Lerp(before, pet.Progress, Ease.CubeOut(passed / seconds));
            yield return NextFrame;
        }
        CurrRate.Part = pet.Progress;
    }

    void ToZooAndOpenUI() => GM.Instance.TransitionGameToZoo(null, reason: GameToZooTransitionReason.Evolution);
}
