namespace Trovano;

/// <summary>A small decoration. Festivals hang some of these on obstacles.</summary>
public class Greeble : ZoneSpecificColorObject
{
    /// <summary>The names of the places where it may hang. Empty means anywhere.</summary>
    public List<string> showFilters = [];

    public bool ValidateRelateTransform(GameObject? relate) => showFilters.Count == 0 || relate is null || showFilters.Contains(relate.Name);
}
