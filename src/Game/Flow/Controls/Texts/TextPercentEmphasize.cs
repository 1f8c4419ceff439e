using System.Text.RegularExpressions;

namespace Trovano;

/// <summary>Makes the "25%" of an offer as large as its box allows. The words round it are smaller.</summary>
public sealed partial class TextPercentEmphasize : Component
{
    const float HeightUsed = 0.95f, MostGrowth = 2;

    /// <summary>How many times larger the number is than the words.</summary>
    public float sizeScale = 1.35f;

    /// <summary>Whether the words stand on lines of their own.</summary>
    public bool splitLines = true;

    [GeneratedRegex(@"\d+\s*%")]
    private static partial Regex NUMBER_RE { get; }

    public override void OnEnable() => Texts.Changed += Apply;
    public override void OnDisable() => Texts.Changed -= Apply;
    public override void OnStart() => Run(ApplyInItsBox());

    /// <summary>The box has its size only after it was laid out.</summary>
    Steps ApplyInItsBox()
    {
        yield return NextFrame;
        Apply();
    }

    public void Apply()
    {
        if (Get<Text>() is not { } target || target.Value.Contains("<size=", StringComparison.Ordinal)) return;
        string all = target.Value;
        if (NUMBER_RE.Match(all) is not { Success: true } number) return;
        string before = all[..number.Index].Trim(), after = all[(number.Index + number.Length)..].Trim();

        target.BestFit = true;
        int size = (int)target.FittedSize;
        if (size < 1) return;
        target.BestFit = false;
        Write(size);
        var (room, used) = (Object.Rect.Size, new Vector2(target.PreferredWidth, target.PreferredHeight()));
        if (used is { X: > 1, Y: > 1 } && room.X > 1)
            Write((int)(size * Math.Clamp(MathF.Min(room.X / used.X, room.Y * HeightUsed / used.Y), 1, MostGrowth)));

        void Write(int size)
        {
            int words = Math.Max(1, (int)MathF.Round(size / sizeScale));
            string between = splitLines ? "\n" : " ";
            target.Size = size;
            target.Value =
                (before == "" ? "" : $"<size={words}>{before}</size>{between}") + number.Value + (after == "" ? "" : $"{between}<size={words}>{after}</size>");
        }
    }
}
