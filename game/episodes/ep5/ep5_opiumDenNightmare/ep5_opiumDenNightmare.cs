namespace Lantern.Rooms;

/// <summary>The den, dreamt: its far wall is gone, and where it stood is the stage of a drawing-room comedy.</summary>
public sealed class ep5_opiumDenNightmare : RoomScene
{
    protected override void Build()
    {
        Width = 3840;
        Mood = Moods.Fever;
        Backlight(2500, 380, 2400, .85f);
        Floor();
        Wall(Cover.Stripes);
        Spawn<ep5_privateRoom>(400, 700);
        Stand(800, Curtained()).Hotspot("INT_DREAM_BUNKS");
        AddStage();

        // the stage is the right half, and one view wide
        var stage = Point(2880, 540, "CAMERA_CENTER").With(Ep5Views.Bounds(1920));
        Area(
                "TRG_THEATRE",
                1300,
                80,
                new ep5_opiumDenNightmater_trigger_to_cts_Component
                {
                    Way_Point_1 = Point(1700, 740),
                    Way_Point_2 = Point(2080, 760),
                    Background_Theater = stage,
                    Way_Point_Vulture_1 = Point(2480, 700),
                    Way_Point_Vulture_2 = Point(2360, 740),
                    Way_Point_Snake_1 = Point(2880, 700),
                    Way_Point_Snake_2 = Point(2800, 740),
                    Spawn_Point_Wolf = Point(3520, 650),
                    Way_Point_Wolf_1 = Point(3380, 680),
                    Way_Point_Wolf_2 = Point(3260, 700),
                    Way_Point_Wolf_3 = Point(3180, 770),
                }
            )
            .TriggeredOnlyBy("Player");
        Darkness("lightsOff", 1920).NotSaved();
        Runs(
            new ep5_room_opiumDenNightmare_Component
            {
                Spawn_Points = Spawns,
                SpawnPointVulture = Point(2540, 645),
                SpawnPointSnake = Point(2800, 645),
            }
        );
    }

    void AddStage()
    {
        Hang(1920, 0, StageCurtain(200, 620));
        Hang(3640, 0, StageCurtain(200, 620));
        Stand(2540, Chair());
        Stand(2800, Chair());
        var door = Stand(3520, PanelDoor(), "SCN_THEATERNIGHTMARE_DOOR");
        door.With(new Door { ClosedSprite = door, OpenSprite = Stand(3520, PanelDoor(open: true), "GFX_THEATRE_DOOR_OPEN").Hidden() });
        At(2880, 740, Company(Pose.Idle), "SCN_ANIMAL_GREETINGS").Flat().States(("standing", Company(Pose.Idle)), ("greetings", Company(Pose.Pick)));

        // each beast keeps to the part of the stage under his words
        Text(2420, 200, 38, "Floating_text_vulture", autohide: true);
        Text(2850, 220, 38, "Floating_text_snake", autohide: true);
        Text(3260, 200, 38, "Floating_text_wolf", autohide: true);
    }

    static Cut Company(Pose pose) =>
        new Cut().Put(Ep5CityPeople.Vulture.Draw(pose), -260, 0).Put(Ep5CityPeople.Wolf.Draw(pose)).Put(Ep5CityPeople.Snake.Draw(pose), 260, 0);
}
