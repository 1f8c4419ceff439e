using static Engine.Anchor;

namespace Trovano;

/// <summary>A nest as all screens show it: the pair, the progress, the time that is left, and the price to have the baby now.</summary>
public sealed class NestView : Component
{
    const float Side = 14, FaceSize = 76;

    public Image? face;
    public Text? who, time;
    public Bar? progress;

    /// <summary>The button that finishes the nest. It belongs to the screen, and this adds the price.</summary>
    public GameObject? skip;

    /// <summary>Leaves room on the right for the buttons of the screen.</summary>
    public static GameObject Build(string name, float buttonsWidth)
    {
        const float left = Side + FaceSize + 12;
        var row = Kit.Panel(name, Look.Well, radius: 22).And<ReadsInOrder>();
        var view = row.Add<NestView>();
        return row.With(
            Kit.Icon("Face", "paw", FaceSize).At(Left, Side, 0).Is(out view.face),
            Kit.Text("Who", "", Theme.Head.At(25), Left).BestFit().Wide(Centre, 20, 34, left, buttonsWidth + 8).Is(out view.who),
            Kit.Bar("Progress", 0, Hue.Gold, running: true).Wide(Centre, -20, 34, left, buttonsWidth + 8).Is(out view.progress).Is(out view.time));
    }

    public GameObject SkipButton() => skip = Kit.Button("Skip", Hue.Green, "", icon: "coin", style: Theme.Label.At(30)).Spends();

    public void Show(int breedingIndex)
    {
        if (BreedingManager.Instance.breedingData.GetBreedingItem(breedingIndex) is not { } nest) return;
        skip?.Costs(nest.GetFastForwardCost());
        if (nest.activeBreedVariant is { } variant)
        {
            AnimalFace.Show(face!, variant);
            who!.Value = variant.Name;
        }
        else
        {
            face!.Sprite = "question";
            who!.Value = "???";
        }
        progress!.Part = nest.GetBreedingTimeProgress();
        time!.Value = OstrixGameUtils.GetDHM(nest.GetBreedingTimeRemaining(), 2);
    }
}
