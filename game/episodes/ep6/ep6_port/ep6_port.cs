namespace Lantern.Rooms;

/// <summary>The quay, with the pub's front door, the ribs of the Patience, and her bell in the weed.</summary>
public sealed class ep6_port : RoomScene
{
    protected override void Build()
    {
        (Width, Mood) = (2600, Moods.Afterglow);
        Backlight(1700, 420, 1700);
        Sea(440, 620);
        Floor(Ground.Cobbles);
        LeftEdge.LeadsTo<ep6_square>();
        Stand(520, HouseWall());
        ServiceDoor<ep6_pub>(520);
        Stand(1750, Whalebones()).Hotspot("INT_PORT_WRECK");
        var bell = At(1080, 730, Items.Bell(), "GFX_BELL").Flat();
        bell.Hotspot("INT_BELL", new ep6_port_bell_react_Component { LookAt = bell, Bell = FullImage(Items.Bell().Sized(4)) });

        // it is there for a short time only, so it lies in the first view from both doors
        var necklace = At(840, 680, Ep6TownItems.Necklace(), "LOVERNECKLACE").Flat().Fades("Show", 1, 0, 1).Fades("Hide", 1, 1, 0).Fades("Off", .1f, 0, 0);
        necklace.With(new TappableWhileSeen()).Hotspot(new ep6_port_lovenecklace_react_Component { LookAt = necklace });

        var drunk = Bystander(2250, 680, Ep6Cast.Drunk, Facing.Left, name: "GFX_DRUNK_PORT").Flat();
        var talk = drunk.Talks("ACT_DRUNK_PORT", "ep6_drunk_port", new ep6_port_drunk_react_Component());
        Group("DRUNK_PORT", drunk, talk).Hidden();
        Runs(
            new ep6_room_port_Component
            {
                SpawnPoints = Spawns,
                WAIT_FOR_NECKLACE = 1,
                TIME_NECKLACE_SHOW = 30,
            }
        );
    }
}
