/*
 * Runs a routine on each enabling that scales and fades the children in, frame by frame.
 */
namespace Engine;

/// <summary>Lets the children of a list pop up one after another when it is shown.</summary>
public sealed class RowsEntrance : Component
{
    const float FirstAfterSeconds = 0.12f, Apart = 0.045f, RowSeconds = 0.26f, Smallest = 0.8f;

    public override void OnEnable() => Run(Enter());

    Steps Enter()
    {
        for (float seconds = 0; seconds < FirstAfterSeconds + Object.ChildCount * Apart + RowSeconds; seconds += Time.RealStep)
        {
            int place = 0;
            // Place 2 starts at 0.12 + 2 * 0.045 = 0.21 seconds; before that its part is negative,
            // so its alpha clamps to 0.
            foreach (var row in Object.Children) Show(row, (seconds - FirstAfterSeconds - place++ * Apart) / RowSeconds);
            yield return NextFrame;
        }
        // A long frame can end the loop before a row reaches part 1.
        foreach (var row in Object.Children) Show(row, 1);
    }

    static void Show(GameObject row, float part)
    {
        row.LocalScale = new(Smallest + (1 - Smallest) * Easing.Back(part));
        row.GetOrAdd<CanvasGroup>().Alpha = Math.Clamp(part * 3, 0, 1);
    }
}
