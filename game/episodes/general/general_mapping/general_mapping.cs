namespace Lantern.Rooms;

/// <summary>What the parts of a game controller do, before the first episode that is played with one.</summary>
partial class general_mapping
{
    protected override void Write()
    {
        var frame = new FrameMapping();
        var mapping = Canvas.Add("mapping").Group().With(frame);
        mapping.Add("dark").Shade(Looks.Night, takesPointer: true);
        GameUI.FillMapping(mapping, frame);
        Choice(mapping, "MAPPING_CONTINUE", 660, 940, 600, frame.ContinueButton_Click);
        Plays(new mapping_disclaimer_Component { cursor = CursorPicture.Normal });
    }
}
