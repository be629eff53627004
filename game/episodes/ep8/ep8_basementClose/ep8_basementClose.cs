namespace Lantern.Rooms;

/// <summary>A close-up: the old man's shadow, talking. There is no way out but to look at it.</summary>
public sealed class ep8_basementClose : CloseUp
{
    protected override bool HasInventory => false;

    protected override void Build()
    {
        Mood = Moods.Cellar;
        Backlight(960, 420, 1000, .8f);
        Wall(Cover.Stone);

        var listen = new ep8_basement_shadow_inspect_Component
        {
            InspectPhrase2 = "BASEMENT_SHADOW_HEARD",
            FadeOutDuration = 3,
            Pause_in_black = 1,
        };
        Hang(820, 1000, Ep8Shades.OldMan().Sized(3), "INT_BASEMENT_SHADOW_FACE").Hotspot(listen);

        Blackout("black_bg").NotSaved();
        Runs(new ep8_room_basementClose_Component());
    }
}
