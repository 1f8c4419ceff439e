namespace Trovano;

/// <summary>Something with pens: a whole airship, the sections of a world, or a single section.</summary>
public interface IHoldsPens
{
    IEnumerable<ZooEnclosureSection> Pens { get; }
}

/// <summary>Applies the player's decorations to all pens for which they are meant.</summary>
public static class PenDecorations
{
    extension(IHoldsPens holder)
    {
        public GameObject? UpdateSelectDecoration(DecorationData decoration, ZooEnclosureSection selected) =>
            holder.Pens.Select(pen => pen.UpdateSelectDecoration(decoration, selected)).FirstOrDefault(static home => home is not null);

        public void UpdateSelectFences(DecorationData decoration, ZooEnclosureSection selected)
        {
            foreach (var pen in holder.Pens) pen.UpdateSelectFences(decoration, selected);
        }

        public void UpdateSelectGround(DecorationData decoration, ZooEnclosureSection selected)
        {
            foreach (var pen in holder.Pens) pen.UpdateSelectGround(decoration, selected);
        }

        public bool IsHasEnclosureBuiltedInArea(DecorationData? decoration) => holder.GetFirstEnclosureBuiltedInArea(decoration) is not null;

        /// <summary>Prefers a normal pen to one of a special kind.</summary>
        public ZooEnclosureSection? GetFirstEnclosureBuiltedInArea(DecorationData? decoration)
        {
            var built = holder.Pens.Where(pen => pen.IsHasEnclosureBuiltedInArea(decoration));
            return built.FirstOrDefault(static pen => !pen.genus.IsGroup) ?? built.FirstOrDefault();
        }
    }
}
