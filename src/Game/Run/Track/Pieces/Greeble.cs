namespace Trovano;

/// <summary>Decoration. Festivals hang some of it on obstacles.</summary>
public class Greeble : ZoneSpecificColorObject
{
    /// <summary>The places that it may hang on; none: anywhere.</summary>
    public List<string> showFilters = [];

    public bool ValidateRelateTransform(GameObject? relate) => showFilters.Count == 0 || relate is null || showFilters.Contains(relate.Name);
}
