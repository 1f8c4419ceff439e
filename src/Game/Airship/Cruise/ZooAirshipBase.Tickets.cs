namespace Trovano;

// The first part of a cruise: the camera moves along the ship, and the numbers add up.
public partial class ZooAirshipBase
{
    protected const float MoneyOffset = -45, SweepSpeed = 90;
    const float BeforeBow = 25;

    protected virtual float BetweenPens => 0.1f;

    /// <summary>Called as the camera moves along. It has reached this depth, or can see as far.</summary>
    protected virtual void OnSweep(float depth) { }

    /// <summary>Moves the camera from the bow to the stern. Each pen shows its ticket price when the camera reaches it.</summary>
    public virtual Steps CruiseSequence_EnclosureTicketValues()
    {
        UIController.Instance.InvokeAnimation(UIController.animTriggerCruiseStart);
        Ships.SetCruiseTicketValue(Ships.GetCruiseTicketValue());
        var eye = CameraTargetZoo.Instance.Object;
        float end = CameraTargetZoo.Instance.bottomLeft!.Position.Z, wait = BetweenPens;
        Helper2D.SetPosZ(eye, airshipFront!.Position.Z - BeforeBow);
        var pen = _lastEnclosure;
        while (eye.Position.Z > end)
        {
            Helper2D.SetPosZ(eye, MathF.Max(eye.Position.Z - SweepSpeed * Time.Step, end));
            yield return NextFrame;
            float depth = eye.Position.Z - ZooView.InsideEnds;
            OnSweep(depth);
            if (!pen.Alive) continue;
            if (wait > 0) wait -= Time.Step;
            else if (depth <= pen.Position.Z + MoneyOffset)
            {
                pen.ShowTicketValue();
                pen = pen.prevEnclosure;
                wait = BetweenPens;
            }
        }
        // The camera stops before the stern, and in slow frames it may have passed the last pens. They are added here.
        OnSweep(float.MinValue);
        for (; pen.Alive; pen = pen.prevEnclosure) pen.ShowTicketValue();
    }

    Steps CruiseSequence_FinaliseTicketValue(int familyCount)
    {
        const float countSeconds = 1, afterCount = 0.25f, beforeMultiplier = 1.75f, multiplierSeconds = 1.5f;
        // Pens that the camera has not passed count as well.
        Ships.SetCruiseTicketValue(Zoo.GetTotalTicketCost(false));
        UIController.Instance.InvokeAnimation(UIController.animTriggerCruisePassengerCount);
        int shown = 0;
        for (float time = 0; time < countSeconds; time += Time.Step)
        {
            int count = (int)(time / countSeconds * familyCount);
            if (count > shown) AudioGlobal.UICounter(count);
            shown = count;
            Ships.SetCruisePassengerText($"x{count}", animate: false);
            yield return NextFrame;
        }
        Ships.SetCruisePassengerText($"x{familyCount}", animate: false);
        yield return Seconds(afterCount);

        int plain = familyCount * Zoo.GetTotalTicketCost(true), full = familyCount * Zoo.GetTotalTicketCost(false), ratio = Zoo.GetTicketRadio();
        Ships.ShowCruiseCoin2XMultiplierUI(ratio == 2);
        Ships.ShowCruiseCoin4XMultiplierUI(ratio > 3);
        Ships.SetCruiseTotalCoinValueText($"{plain:n0}", animate: false);
        ShowOtherRewards();
        if (AdManager.Instance.IsVideoAdReady() || AdToIAP_Ticket.Existing?.AdToIAP_GetType() == AdToIAP_Type.IAP)
        {
            Run(ZooCruiseOptionsOptAds());
            Ships.UpdatePassengerTimesText();
        }
        else
        {
            ShowGates(on: true, besideAFilm: false);
            UIController.Instance.InvokeAnimation(UIController.animTriggerCruiseOptions);
            Run(CruiseSequence_TicketOption());
        }
        if (ratio is not (2 or > 3)) yield break;
        yield return Seconds(beforeMultiplier);
        yield return All(Auto.CountUpValue(plain, full, multiplierSeconds, value =>
        {
            Ships.SetCruiseTotalCoinValueText($"{value:n0}", animate: false);
            AudioGlobal.UICounter((value - plain) * 10f / full);
        }));
    }

    /// <param name="times">More than 1 when a film has brought more visitors. The numbers that grow by it jump.</param>
    static void ShowOtherRewards(int times = 1)
    {
        var tanks = EnergyManager.Instance;
        int roomForEnergy = tanks.energyMaximum - tanks.Energy, roomForAir = tanks.cannisterMaximum - tanks.Cannisters;
        Ships.SetCruiseTotalEnergyValueText(Filling(times * tanks.energyForOpenZoo, roomForEnergy), times > 1 && roomForEnergy > tanks.energyForOpenZoo);
        Ships.SetCruiseTotalCannisterValueText(Filling(times * tanks.cannisterForOpenZoo, roomForAir), times > 1 && roomForAir > tanks.cannisterForOpenZoo);
        Ships.SetCruiseBoostedTicketValueText($"+{times * BoostedRunManager.Instance.ticketsFromZooTours}", animate: times > 1);
    }

    /// <summary>What visitors bring for a tank is lost as soon as that is full, so no more is promised than it has room for.</summary>
    internal static string Filling(int brought, int room) => room > 0 ? $"+{Math.Min(brought, room)}" : Texts.Get("MaxEnergy");

    /// <summary>Offers a film for more visitors, if one becomes ready while the player decides.</summary>
    Steps CruiseSequence_TicketOption()
    {
        cruiseCheckAdDoing = true;
        while (cruiseCheckAdDoing && !AdManager.Instance.IsVideoAdReady()) yield return Seconds(0.3f);
        if (!cruiseCheckAdDoing) yield break;
        Run(ZooCruiseOptionsOptAds());
        Ships.UpdatePassengerTimesText();
    }

    /// <summary>The publisher can delay the button that opens the gates without a film, by a few seconds.</summary>
    static Steps ZooCruiseOptionsOptAds()
    {
        int held = Ships.openZooOnlineData.GetTime();
        ShowGates(on: held <= 0, besideAFilm: true);
        UIController.Instance.InvokeAnimation(UIController.animTriggerCruiseOptionsAds);
        if (held <= 0) yield break;
        yield return Waits.Seconds(held);
        Ships.openGatesButton.Live?.On = true;
    }

    /// <summary>A hand that has tapped on while the visitors were counted must not open the gates before the player has seen the film.</summary>
    static void ShowGates(bool on, bool besideAFilm)
    {
        if (Ships.openGatesButton.Live is not { } gates) return;
        (gates.On, gates.Get<Button>()!.OnlyOnceSeen) = (on, besideAFilm);
    }

    /// <summary><paramref name="familyCount"/> must be multiplied already.</summary>
    static Steps CruiseSequence_DisplayDoublePassengers(int familyCount, int times)
    {
        const float pause = 0.2f;
        UIController.Instance.InvokeAnimation(UIController.animTriggerCruiseOptions);
        Ships.SetCruisePassengerText($"x{familyCount}", animate: true);
        AudioGlobal.UIDoublePassengers();
        yield return Waits.Seconds(pause);
        Ships.SetCruiseTotalCoinValueText($"+{familyCount * Zoo.GetTotalTicketCost(false):n0}", animate: true);
        yield return Waits.Seconds(pause);
        ShowOtherRewards(times);
    }
}
