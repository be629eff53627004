namespace Lantern.Rooms;

/// <summary>The undertaker's store, where a coffin has been dug out of the earthen floor; at first only its lid is seen, from inside.</summary>
public sealed class ep3_awakeningCoffin : RoomScene
{
    const string WholeView = "0,0 1920,0 1920,1080 0,1080";

    protected override void Build()
    {
        Mood = Moods.Dust;
        Backlight(700, 300, 1100);
        Floor(Ground.Slabs);
        Wall(Cover.Plain);

        // he lies with his feet at this place and his head to the left, just behind the coffin's side
        foreach (var from in (string[])[nameof(ep3_forestOfMemories), nameof(ep3_startoptions), Name])
            Spawn(from, 800, 716, Right);
        At(630, 724, Ep3Streets.Coffin(), "CoffinClosed").Flat();
        var coffin = At(630, 724, Ep3Streets.Coffin(open: true), "CoffinOpened").Flat().Hidden();
        Spot("400,650 860,650 860,730 400,730").UsedFrom(920, 730).Hotspot("INT_COFFIN").Highlights(coffin).Hidden();
        Hang(1030, 380, Note().Sized(1.6f)).Hotspot("INT_MESSAGE", new ep3_inspect_paper_Component { Paper = "COFFIN_LABEL" });
        Stand(230, Ep3Streets.Spade()).Hotspot("INT_COFFIN_SPADE");
        Hang(620, 0, HangingCoffin(120)).Hotspot("INT_COFFIN_OTHERS");

        // between the coffin and the door
        Area("trigger_toDrinkWaterWeGo", 1300, 60, new ep3_awakeningCoffin_trigger_toDrinkWaterWeGo_Component());
        ServiceDoor<ep3_awakeningCorridor>(1640);
        Point(960, 540).LoopsSound("FX_AMBIENCE_COFFIN_STORE");

        // the forest switches both sheets for his return
        BlackSheet("Blackscreen_awakeningCoffin", clear: true).Saved();
        BlackSheet("BlackscreenPost_awakeningCoffin").Saved().Hidden();
        var text = ScreenText("CoffinText", 960, 500);
        Lid(text);
        Runs(new ep3_room_awakeningCoffin_Component { Spawpoints = Spawns, Text = text });
    }

    /// <summary>Every tap is a blow: the lid covers the room, and each message covers the lid.</summary>
    void Lid(SceneObject text)
    {
        Card("INT_INSIDE_COFFIN_NO_MESSAGE", Ep3Streets.LidFromInside())
            .Within(WholeView)
            .Hotspot(new ep3_awakeningCoffin_coffinHitNoMessage_Component())
            .WithoutWalking()
            .TakesTurns();
        var third = Message(3, new ep3_awakeningCoffin_coffinHitLast_Component { LOCK_COFFIN_HIT = "COFFIN_TO_OPEN", Text = text });
        var second = Message(
            2,
            new ep3_awakeningCoffin_coffinHit_Component
            {
                NEXT_INT_COFFIN_MESSAGE = third,
                NEXT_INSIDE_COFFIN_TEXT = "INSIDE_COFFIN_3",
                Text = text,
            }
        );
        Message(
            1,
            new ep3_awakeningCoffin_coffinHit_Component
            {
                NEXT_INT_COFFIN_MESSAGE = second,
                NEXT_INSIDE_COFFIN_TEXT = "INSIDE_COFFIN_2",
                Text = text,
            }
        );
    }

    SceneObject Message(int number, GraphComponent blow) =>
        Spot(WholeView).Hotspot($"INT_INSIDE_COFFIN_MESSAGE_{number}", blow).WithoutWalking().Hidden().NotSaved().TakesTurns();
}
