namespace Lantern.Rooms;

/// <summary>A roofless chapel inside the rock, with four altars in a row and a hidden way down between them.</summary>
public sealed class ep7_ruinedChapel : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(960, 200, 1100, .8f);
        Floor(Ground.Slabs);
        Wall(Cover.Stone);
        RightEdge.LeadsTo<ep7_tombEntrance>();
        Hang(900, 250, RoundWindow(90)).Hotspot("INT_RUINEDCHAPEL_WINDOW");
        float[] places = [260, 560, 1240, 1540];
        for (var sign = 0; sign < places.Length; sign++)
        {
            Stand(places[sign], Shrines.AltarStone().Sized(.36f).Put(Shrines.Relief(sign), 0, 230, .6f))
                .Hotspot($"INT_CHAPEL_ALTAR{sign + 1}", new ep7_room_ruinedChapel_altar_hint_Component { SymbolNumber = $"{sign + 1}" });
        }
        Stand(900, OpenArch(210, 420), "DOOR_RUINEDCHAPEL_PASSAGE").Hidden().LeadsTo<ep7_passage>().StandsOpen();
        Spawn<ep7_ruinedChapelAltar>(1060, 740, Left);
        Runs(new ep7_room_ruinedChapel_Component { SpawnPoints = Spawns });
    }
}
