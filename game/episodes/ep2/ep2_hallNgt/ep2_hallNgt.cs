namespace Lantern.Rooms;

/// <summary>A fox as high as the house has the desk, and behind him the clock runs backwards.</summary>
public sealed class ep2_hallNgt : Ep2Hall
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Ep2SchoolMoods.Foxfur;
        Furnish();
        Paste(DialX, DialY, Ep2Lobby.Dial(), .03f, DialSize);
        Paste(PegsX, Foot, Ep2Lobby.Pegs(), .06f, .66f);
        for (var peg = 0; peg < 3; peg++)
            Paste(PegsX - 100 + peg * 106, 460, Ep2Dream.EaredCoat(), .05f, .8f);
        Paste(PassageX, PassageEnd, Ep2Lobby.CellDoor().Muted(), .05f, .58f);
        WayBack<ep2_firstFloorCorridorNgt>(StairsX, Landing);
        WayOn<ep2_patientsCorridorNgt>(WardX, Foot);
        var minutes = Paste(DialX, DialY, Ep2Lobby.Hand(262), .03f, DialSize);
        var hours = Paste(DialX, DialY, Ep2Lobby.Hand(182), .03f, DialSize);
        Always(60, minutes.Cue.Turns(time => time * 72), hours.Cue.Turns(time => time * 6 - 117));
        At(1270, 716, Ep2Dream.Fox()).Size(1.75f).Tone(.02f).Flat();
        At(990, 740, Ep2Lobby.WritingDesk());
        TalePage(6, 1080, 810, new ep2_hallNgt_react_ngt_note_6_Component());
        Runs(new ep2_room_hallNgt_Component { Spawpoints = Spawns });
        Tilt(3);
    }
}
