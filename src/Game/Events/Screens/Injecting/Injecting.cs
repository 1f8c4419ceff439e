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

/// <summary>What the record leaves out stays as the template has it, and so does what the template lacks.</summary>
static class Injecting
{
    extension(Graphic? part)
    {
        /// <summary>A drawn panel is enamel of that colour. A card that is gold, green or grey keeps its own: it says what can be taken, and what was.</summary>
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
        /// <summary>The sheets are of light paper: white words, meant for darker ones, keep their ink there.</summary>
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
