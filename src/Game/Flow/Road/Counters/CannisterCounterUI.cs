namespace Trovano;

/// <summary>Air for runs under the sea. No shop has any.</summary>
public sealed class CannisterCounterUI : EnergyCounterUI
{
    protected override int Brim => EnergyManager.Instance.cannisterMaximum;
    protected override string WhatFor => "airWhatFor";
    protected override bool IsSoldHere => false;
    protected override int Amount => EnergyManager.Instance.Cannisters;
}
