namespace Lantern.Rooms;

/// <summary>The school's graveyard: three small graves, and one on which roots grow upwards.</summary>
public sealed class ep8_graveyard : RoomScene
{
    protected override void Build()
    {
        Mood = Moods.Frost;
        Backlight(1100, 300, 1200, .8f);
        Meadow();

        Stand(200, GatePosts()).LeadsTo<ep8_schoolBackyard>().StandsOpen();
        Stand(700, Tomb(h: 200).Put(Tomb(), -150).Put(Tomb(), 150)).Hotspot("INT_BOYS_GRAVES");
        Stand(1400, Tomb(h: 200).Put(Bush(160))).Hotspot("INT_GARDENERS_GRAVE").AcceptsItems("CMB_GARDENERS_GRAVE", ("INV_ROOT", "GRAVE_WITH_ROOT"));

        Runs(new ep8_room_graveyard_Component { SpawnPoints = Spawns });
    }
}
