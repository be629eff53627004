namespace Lantern.Rooms;

/// <summary>What can be carried in episode 8.</summary>
public sealed partial class ep8_items : ItemCatalogue
{
    protected override void Build()
    {
        Item("INV_POSTER", Ep8Items.Poster(), WithPictures(new ep8_inv_poster_Component()));
        Item("INV_JAW", Ep8Items.Jaw(), WithPictures(new ep8_inv_jaw_Component()));
        Item("INV_FEATHER", Ep8Items.Quill());
        AddMask();
        AddHouseAndSea();
    }

    static GraphComponent WithPictures(GraphComponent component)
    {
        var graph = (PosterGraph)component.Graph;
        (graph.NoCopy, graph.copyL_C_R) = (Picture(""), Picture("LCR"));
        (graph.copyL, graph.copyC, graph.copyR) = (Picture("L"), Picture("C"), Picture("R"));
        (graph.copyL_C, graph.copyL_R, graph.copyC_R) = (Picture("LC"), Picture("LR"), Picture("CR"));
        return component;
    }

    static SceneObject Picture(string rubbed) => FullImage(Shrines.Rubbings(rubbed.Contains('L'), rubbed.Contains('C'), rubbed.Contains('R')));
}
