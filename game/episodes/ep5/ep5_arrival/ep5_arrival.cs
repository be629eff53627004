namespace Lantern.Rooms;

/// <summary>From the end of the line over the mudflats, under a lid of cloud: the wire grows heavier with crows, and stops at a black hut before the setting sun.</summary>
public sealed class ep5_arrival : RoomScene
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Width = 4600;
        Mood = Ep5LateMoods.Ebb;
        Depth(back: 740, far: .56f, near: .64f, tone: .05f);
        Glare = 0;
        AddDistance();
        AddDyke();
        ScreenText("ft", 960, 230);

        // however briskly he walks, there are more than two seconds for each line
        for (var line = 1; line <= 3; line++)
            Area($"TRG_ARRIVAL_{line}", line * 900 - 300, 80, new ep5_arrival_title_triggers_Component { Text = $"ARRIVAL_{line}" }).NotSaved();
        Area("TRG_ARRIVAL_HUSH", 3330, 80, new ep5_arrival_title_triggers_exit_Component()).NotSaved();
        // so far from the door that the doctor comes up to his friend only as the picture fades
        Area("TRG_ARRIVAL_END", 3090, 80, new ep5_arrival_final_trigger_Component { FinalWaypoint = Point(4130, 756) });
        TrainLeaves();
        Runs(new ep5_arrival_Component { ZizuvurazSP = Spawn<ep5_RizadavuHouse>(420, 776), RizadavuSP = Point(3650, 760) });
    }

    /// <summary>In the dark before the marsh is seen, the last light of the train that has brought them.</summary>
    void TrainLeaves()
    {
        var light = OverTheDark("", new Cut().Accent.Oval(0, 0, 24).Flame.Oval(0, 0, 10));
        AtFirst(4.4f, light.Cue.Seen(.2f, 4.4f, .5f).Goes((0, 560, 700), (4.4f, 250, 620)).Grows(time => 1 - .19f * time));
    }

    void AddDistance()
    {
        Heavens(1560, 620, .36f, .96f);
        Clouds(430, .66f, 4, 8);
        Paste(1560, 520, new Cut().Accent.Oval(0, 0, 200), .05f);
        Billows(.4f, "-60,-60 2300,-60 2300,90 1700,130 1300,220 700,290 -60,380", low: .56f, puff: 46);
        Billows(.16f, "-60,-60 2300,-60 1700,30 1200,150 600,200 -60,250", low: .34f, puff: 52);
        Sea(620, 800);
        Parallax(.1f);

        Mass(.5f, "400,690 ~800,664 ~1300,660 1700,692");
        Paste(1130, 672, Ep5Coast.Wreck(), .32f, .85f);
        for (var stake = 0; stake < 14; stake++)
            Paste(2000 + stake * 34, 730 - stake * 7, new Cut().Line(9, $"0,0 {stake % 3 * 4},{90 + stake * 37 % 40}"), .3f + stake * .015f, 1 - stake * .05f);
        Parallax(.5f);
    }

    void AddDyke()
    {
        Mass(.1f, "-9,730 ~600,738 ~1500,728 ~2600,738 ~3700,726 4609,720 4609,1089 -9,1089", low: .26f);
        Mass(.62f, "-9,752 ~1200,748 ~2800,752 4300,744 4340,810 ~2800,838 ~1200,830 -9,838", low: .42f);
        Paste(230, 738, Ep5Coast.BufferStop(), .03f);
        for (var pole = 0; pole < 5; pole++)
            Paste(620 + pole * 700, 736, Ep5Coast.Telegraph(875, 1 + pole * 3), .03f, .8f);
        for (var tuft = 0; tuft < 9; tuft++)
            Paste(500 + tuft * 430, 740, Grasses(220, 40 + tuft * 29 % 50, tuft, wind: .6f), .03f);
        Stand(4230, Ep5Coast.Hut(), "ArrivalBackground").Size(1.45f);
        Walk = "200,746 4300,746 4300,834 200,834";
    }
}
