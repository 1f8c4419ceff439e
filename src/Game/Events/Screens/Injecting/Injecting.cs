namespace Trovano;

/// <summary>A part of a screen that takes colours, pictures and words from a festival's record.</summary>
public interface IGenericSeasonalEventInjectable
{
    void InjectGenericSeasonalData(GenericSeasonalEventRuntimeOnlineSpecialEventData data);
}

public abstract class GenericSeasonalEventInjectableBase : Component, IGenericSeasonalEventInjectable
{
    public abstract void InjectGenericSeasonalData(GenericSeasonalEventRuntimeOnlineSpecialEventData data);
}

/// <summary>
/// Puts values of a record into a screen. What the record leaves out stays as it is in the template, and parts
/// that the template lacks are skipped.
/// </summary>
static class Injecting
{
    extension(Graphic? part)
    {
        /// <summary>
        /// Paints a part in this colour. Panels in gold, green or grey keep theirs, because those colours tell what
        /// can be taken and what was taken.
        /// </summary>
        public void Take(Colour? colour)
        {
            if (!part.Alive || colour is not { } told) return;
            if (part is not Panel { Look: not Look.Plain } panel) part.Colour = told;
            else if (panel.Look == Look.Banner || panel.Hue != Hue.Gold && panel.Hue != Hue.Green && panel.Hue != Hue.Grey) panel.Hue = Hue.Of(told);
        }
    }

    extension(Image? part)
    {
        public void Take(Sprite? picture)
        {
            if (part.Alive && picture is not null) part.Sprite = picture;
        }
    }

    extension(Text? part)
    {
        /// <summary>Dark text on light paper does not turn white, even if the record says so.</summary>
        public void Take(Colour? colour)
        {
            const float dark = 0.5f, light = 0.8f;
            if (!part.Alive || colour is not { } told || Brightness(part.Colour) < dark && Brightness(told) > light) return;
            part.Colour = told;
        }

        public void Take(string? term)
        {
            if (part.Alive && term is { Length: > 0 }) part.Term = term;
        }
    }

    extension(IEnumerable<Graphic?> parts)
    {
        public void TakeAll(Colour? colour)
        {
            foreach (var part in parts) part.Take(colour);
        }
    }

    extension(GameObject? part)
    {
        public void Show(bool on) => part.Live?.On = on;
    }

    static float Brightness(Colour colour) => (colour.R + colour.G + colour.B) / 3;
}
