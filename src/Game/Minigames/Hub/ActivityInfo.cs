namespace Trovano;

/// <summary>Names a button: all of a kind, or the one of that kind with this id.</summary>
public readonly record struct ActivityInfo(ActivityType type, string id)
{
    public bool Matches(HomeButton button) => type == button.Activity && (id == "" || id == button.Param);

    /// <summary>"SpecialEvent_Halloween2026", "17"; none for what is no kind.</summary>
    public static ActivityInfo? Parse(string text)
    {
        string[] parts = text.Trim().Split('_');
        return Enum.TryParse(parts[0], ignoreCase: true, out ActivityType type) && type != ActivityType.None && Enum.IsDefined(type)
            ? new(type, parts.Length > 1 ? parts[1] : "")
            : null;
    }
}
