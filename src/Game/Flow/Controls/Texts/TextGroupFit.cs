namespace Trovano;

/// <summary>Gives labels that stand side by side the same size: that of the one with the least room.</summary>
public static class TextGroupFit
{
    public static void Apply(IEnumerable<Text?>? labels)
    {
        Text[] present = [.. (labels ?? []).OfType<Text>().Where(static label => label.Alive)];
        if (present.Length == 0) return;
        foreach (var label in present) (label.Size, label.BestFit) = (0, true);
        float common = MathF.Floor(present.Min(static label => label.FittedSize));
        foreach (var label in present) (label.Size, label.BestFit) = (common, false);
    }
}
