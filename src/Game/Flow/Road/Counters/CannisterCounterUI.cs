namespace Trovano;

/// <summary>The counter for air tanks, which rides under the sea need. They cannot be bought.</summary>
public sealed class CannisterCounterUI : EnergyCounterUI
{
    protected override int Brim => EnergyManager.Instance.cannisterMaximum;
    protected override string WhatFor => "airWhatFor";
    protected override bool IsSoldHere => false;
    protected override int Amount => EnergyManager.Instance.Cannisters;
}
