namespace Lantern.Rooms;

/// <summary>A close-up: Anna's head and shoulders from behind. There is no way out but to touch her.</summary>
public sealed class ep8_anna : CloseUp
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Moonlight;
        Backlight(960, 400, 1000, .8f);
        Wall(Cover.Paper);

        var (bowed, raised) = (FromBehind(nod: 24), FromBehind(nod: -8));
        var anna = Hang(960, 1500, bowed, "INT_ANNA_FP").NotSaved().State("take_off", 1.28f, bowed, FromBehind(nod: 8), raised);
        anna.Within("700,200 1220,200 1220,820 700,820").Hotspot(new ep8_anna_anna_react_Component { Animator = anna, take_off_state_name = "take_off" });
        Group("ANNA_FP", anna).TakesTurns();

        var shadow = Hang(960, 1500, raised.Silhouette(), "INT_SHADOW_FP").NotSaved().Within("700,200 1220,200 1220,820 700,820");
        Group("SHADOW_FP", shadow.Hotspot(new ep8_anna_shadow_react_Component())).TakesTurns().Hidden();

        Runs(new ep8_room_anna_Component());
    }

    static Cut FromBehind(float nod) => People.Anna.Draw(Pose.Idle with { Nod = nod }, away: true).Sized(3);
}
