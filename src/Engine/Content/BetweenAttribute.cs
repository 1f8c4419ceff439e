namespace Engine;

/// <summary>
/// The smallest and the largest number that makes sense here, or in each entry of a list. A number that says nothing goes
/// from 0 to <see cref="Written.Usual"/>.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Parameter)]
public class BetweenAttribute(double least, double most = Written.Usual) : RuleAttribute
{
    internal override void Check(string name, ContentValue value)
    {
        foreach (var item in value.Items.Concat(value.Fields.Values)) Check(name, item);
        if (!ContentReader.TryNumber(value, out double number) || (number >= least && number <= most)) return;
        throw value.Wrong(Written.OutOfRange(name, number, least, most));
    }
}
