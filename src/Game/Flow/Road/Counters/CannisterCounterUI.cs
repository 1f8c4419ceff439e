namespace Trovano;

/// <summary>Air for runs under the sea.</summary>
public sealed class CannisterCounterUI : EnergyCounterUI
{
    protected override int Brim => EnergyManager.Instance.cannisterMaximum;
    protected override string WhatFor => "airWhatFor";
    protected override int Amount => EnergyManager.Instance.Cannisters;
}
