namespace Lantern.Rooms;

/// <summary>A close-up of the lit rock: a carved box-office window, with a face in it.</summary>
public sealed class ep7_wall : CloseUp
{
    protected override void Build()
    {
        Mood = Moods.Mist;
        Backlight(960, 400, 700, .9f);
        Wall(Cover.Stone);
        Hang(960, 420, Ep7Hills.CarvedFace().Sized(.4f));
        Spot("860,300 1060,300 1060,540 860,540").Hotspot("INT_FACE", new ep7_face_Component()).NotSaved();
        AddSwitch();
        AddFace();
        WayBack<ep7_tombEntrance>();
        Runs(new ep7_room_wall_Component());
    }

    // It lies clear of the enlarged face.
    void AddSwitch()
    {
        const string Push = "1540,380 1660,380 1660,500 1540,500";
        var push = Hang(1600, 440, new Cut().Pale.Ring(0, 0, 50, 10).Oval(0, 0, 22));
        Spot(Push).Hotspot("INT_SECRET_SWITCH", new ep7_secret_switch_Component()).Highlights(push).NotSaved();
        Spot(Push).AcceptsItems("CMB_SECRET_SWITCH", ("INV_COIN", "WRONG_COIN_SWITCH")).NotSaved();
        Point(0, 0)
            .State("Idle", new Animation(9) { Loops = true, Cues = [push.Cue.Seen(0, 7.4f)] })
            .Raises("Idle", .1f, "ENABLE_SWITCH")
            .Raises("Idle", 7.4f, "DISABLE_SWITCH");
    }

    void AddFace()
    {
        const string Mouth = "850,520 1070,520 1070,640 850,640";
        var face = Hang(960, 420, new Cut().Deep.Box(-420, -400, 840, 800).Put(Ep7Hills.CarvedFace()), "FACE").OverPeople().NotSaved();
        face.Prop!.Opacity = 0;
        ObjectBuilder[] parts =
        [
            Spot(Mouth).Hotspot("INT_MOUTH").TakesTurns(),
            Spot(Mouth).AcceptsItems("CMB_MOUTH", ("INV_CLAPBOARD4", "WRONG_BOARD_MOUTH")),
            Hang(460, 740, Carvings.BentArrow(), "INT_FACE_BACK").Hotspot(new ep7_face_back_Component()),
        ];
        foreach (var part in parts)
            part.Hidden().NotSaved().Object.SetParent(face);
    }
}
