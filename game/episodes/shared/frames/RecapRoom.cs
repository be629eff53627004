namespace Lantern.Rooms;

/// <summary>The plan of a recap: pictures above, a sentence below.</summary>
public abstract class RecapRoom : RoomScene
{
    /// <summary>A picture that is transparent until the graph turns to it. Later pages lie over earlier ones.</summary>
    protected ObjectBuilder Page(string name, Action paint)
    {
        var page = PictureGroup(name, paint).NotSaved();
        page.Prop!.Opacity = 0;
        return page;
    }

    /// <summary>The two labels that the graph writes: the title at that place and within that width, the pages' sentences in the dark strip at the bottom.</summary>
    protected void Labels(float titleY, float width = 1000, float titleX = 960)
    {
        ScreenText("previously_title", titleX, titleY, width, 300, 76).NotSaved();
        ScreenText("previously_text", 960, 968, 1640, 180, 46).NotSaved();
    }
}
