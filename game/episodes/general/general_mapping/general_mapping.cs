namespace Lantern.Rooms;

/// <summary>What the parts of a game controller do, before the first episode that is played with one.</summary>
public sealed class general_mapping : MenuRoom
{
    protected override void Write()
    {
        var frame = new FrameMapping();
        var menu = new MappingMenu { Frame = frame };
        var mapping = Canvas.Add("mapping").Group().With(frame);
        mapping.Add("dark").Shade(PanelBackgrounds.Evening, takesPointer: true);
        GameUI.FillMapping(mapping, frame);
        Ticket(mapping, "MAPPING_CONTINUE", 660, Ramp - TicketHeight / 2, 600, menu.Continue_Click);
        Back(menu, menu.Back_Click);
        Runs(menu, new mapping_disclaimer_Component { cursor = CursorPicture.Normal });
    }
}
