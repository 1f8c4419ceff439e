/*
 * Counts down a pet's good mood on a small pill and shows a hungry sign once the time is up. Build
 * makes the parts and wires the touch, then Init binds a pet and draws it at once, and OnUpdate
 * polls the time left, rewriting icons and text only when the number differs from the one shown.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Shows whether a pet is in a good mood, and for how long. A touch opens the meals.</summary>
public sealed class EvolutionStatusUI : Component
{
    GameObject statusGood = null!, statusBad = null!;
    Text timerTxt = null!;
    AnimalEvolutionData? animalData;
    /// <summary>
    /// A time left is clamped to 0 or more, so this start value never equals one and forces the
    /// first drawing.
    /// </summary>
    int shown = int.MinValue;

    public static GameObject Build()
    {
        var pill = Kit.Panel("Status", Look.Glass).Sized(190, 64);
        var status = pill.Add<EvolutionStatusUI>();
        return pill.And<PressedSmaller>().OnClick(status, static s => EvolutionManager.Instance.ui.ShowFeedUI(s.animalData!.animalId)).With(
            Kit.Icon("Good", "heart", 64).At(Left, -8, 2).Is(out status.statusGood),
            Kit.Icon("Bad", "bowl", 62).At(Left, -8, 0).Hidden().Is(out status.statusBad),
            Kit.Text("Timer", "", Theme.Head.At(23).In(Colour.White)).BestFit().Fill(58, 4, 14, 4).Is(out status.timerTxt));
    }

    /// <summary>Hidden for an egg, which has no moods.</summary>
    public void Init(AnimalEvolutionData? pet)
    {
        (animalData, shown) = (pet, int.MinValue);
        Object.On = pet is { Level: > 0 };
        OnUpdate();
    }

    public override void OnUpdate()
    {
        if (animalData is not { } pet || Math.Max(pet.GoodStatusTimeLeft, 0) is var left && left == shown) return;
        shown = Math.Max(pet.GoodStatusTimeLeft, 0);
        (statusGood.On, statusBad.On) = (shown > 0, shown < 1);
        timerTxt.Value = shown > 0 ? OstrixGameUtils.GetDHM(shown, 2) : Texts.Get("petHungry");
    }
}
