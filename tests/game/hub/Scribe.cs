namespace Lantern.Tests;

/// <summary>A process of its own that does nothing but save, until it is killed.</summary>
static class Scribe
{
    public const int Flags = 5000;

    static void Main(string[] arguments)
    {
        var files = House.Open(new Machine(arguments[0])).Machine.Files;
        var hub = GameManager.Instance;
        hub.Initialize();
        while (!hub.Ready)
            World.Current.Frame();
        for (var round = 0; ; round++)
        {
            for (var flag = 0; flag < Flags; flag++)
                hub.Flags.SetFlagNumber($"FLAG_{flag}", round);
            hub.Savegame.SaveEpisode("EP9");
            files.Finish();
            if (round == 0)
                Console.WriteLine("saving");
        }
    }
}
