namespace Lantern.Graphs;

public sealed class PainterShowsDrawing : PictureInTalkGraph
{
    public PainterShowsDrawing()
    {
        OnCustomEvent("PAINTER_SHOWS_DRAWING", Show);
        OnCustomEvent("PAINTER_HIDES_DRAWING", Hide);
    }
}
