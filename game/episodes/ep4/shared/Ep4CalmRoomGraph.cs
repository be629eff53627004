namespace Lantern.Graphs;

/// <summary>A lit room of the house that the wind never reaches. It only has to start its music.</summary>
public abstract class Ep4CalmRoomGraph : Ep4RoomGraph
{
    public List<SceneObject> Spawpoints = [];

    protected Ep4CalmRoomGraph(bool summerSongWins = false)
    {
        Ep4Control summer = Nested<ep4_music_control_summerRoom>();
        Ep4Control[] story = [Nested<ep4_music_control_ambiental>(), Nested<ep4_music_control_rirevezer>()];
        Ep4Control[] between = summerSongWins ? [summer, .. story] : [.. story, summer];
        var music = Ep4Control.InARow(
            [Nested<ep4_music_control_2>(), .. between, Nested<ep4_music_control_1>(), Nested<ep4_inside_nowind_control>()],
            RoomStartDone
        );
        OnRoom(() => AwakeWith(Spawpoints, "Varaza", "varaza"), async () => music.In(), ExitAtOnce, GiveDebugItems);
    }
}
