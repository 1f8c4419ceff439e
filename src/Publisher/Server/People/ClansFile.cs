namespace Publisher;

/// <summary>The clans that were there before anybody founded one: the editable file Server/Clans.json.</summary>
public sealed class ClansFile
{
    public People[] Peoples = [];

    public sealed class People
    {
        public string Language = "";

        /// <summary>How far their clocks are ahead of universal time, from 0 to 23.</summary>
        public int Hours;

        public string[] Clans = [];
    }
}
