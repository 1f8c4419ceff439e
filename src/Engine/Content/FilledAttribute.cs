namespace Engine;

/// <summary>A text that must not be empty, or a list that must have at least this many entries.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Parameter)]
public sealed class FilledAttribute(int least = 1) : RuleAttribute
{
    internal override void Check(string name, ContentValue value)
    {
        if (value is { Kind: ContentKind.Text or ContentKind.Cell, Text: "" }) throw value.Wrong($"{name} is empty, but needs a text");
        int count = value.Items.Count + value.Fields.Count;
        if (value.Kind is ContentKind.List or ContentKind.Record && count < least) throw value.Wrong($"{name} has {count} entries, but needs at least {least}");
    }
}
