namespace Lantern.Rooms;

/// <summary>One thing from close by: no floor, and nobody in the picture.</summary>
public abstract class CloseUp : RoomScene
{
    protected CloseUp() => Picture.WallFoot = Scene.Height;

    protected ObjectBuilder WayBack<TRoom>()
        where TRoom : RoomScene => Hang(84, 740, Carvings.Arrow()).Exits<TRoom>();

    /// <summary>Never seen itself: a graph copies its picture onto other things.</summary>
    protected ObjectBuilder Model(Cut look)
    {
        var model = Hang(Scene.View / 2f, Scene.Height / 2f, look);
        (model.Prop!.Movable, model.Prop.Opacity) = (true, 0);
        return model;
    }

    /// <summary>No graph answers it: it feels by itself that it is held.</summary>
    protected ObjectBuilder Button(float x, float y, Cut look, string name)
    {
        var button = Hang(x, y, look, name)
            .With(new InteractiveObject { HasInspect = false, HasReact = false })
            .With(new CustomInteractive { CursorHighlight = CursorPicture.Hand });
        button.Object.Layer = "Interactive";
        return button;
    }
}
