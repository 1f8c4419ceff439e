namespace Engine;

/// <summary>The smallest and the largest number that makes sense here, or in each entry of a list.</summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Parameter)]
public sealed class BetweenAttribute(double least, double most = Written.Largest) : RuleAttribute
{
    internal override void Check(string name, ContentValue value)
    {
        foreach (var item in value.Items.Concat(value.Fields.Values)) Check(name, item);
        if (!ContentReader.TryNumber(value, out double number) || (number >= least && number <= most)) return;
        throw value.Wrong(Written.OutOfRange(name, number, least, most));
    }
}
