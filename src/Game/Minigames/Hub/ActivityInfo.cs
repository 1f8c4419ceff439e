namespace Trovano;

/// <summary>Names buttons: all of one kind, or with an id a single one of them.</summary>
public readonly record struct ActivityInfo(ActivityType type, string id)
{
    public bool Matches(HomeButton button) => type == button.Activity && (id == "" || id == button.Param);

    /// <summary>Reads texts like "SpecialEvent_Halloween2026" or "17"; null if the kind is unknown.</summary>
    public static ActivityInfo? Parse(string text)
    {
        string[] parts = text.Trim().Split('_');
        return Enum.TryParse(parts[0], ignoreCase: true, out ActivityType type) && type != ActivityType.None && Enum.IsDefined(type)
            ? new(type, parts.Length > 1 ? parts[1] : "")
            : null;
    }
}
