namespace Lantern.Rooms;

// The mask, in pieces and whole.
public sealed partial class ep8_items
{
    const int Steps = 10;

    readonly SceneObject[] joining = [.. Enumerable.Range(0, Steps).Select(step => FullImage(Ep8Items.MaskPieces(1 - Easing.Between(step, 0, Steps))))];

    void AddMask()
    {
        AddPiece("INV_MASKPIECE1", Ep8Items.MaskPiece(1), "INV_MASKPIECE2", "INV_MASKPIECE3");
        AddPiece("INV_MASKPIECE2", Ep8Items.MaskPiece(2), "INV_MASKPIECE1", "INV_MASKPIECE3");
        AddPiece("INV_MASKPIECE3", Ep8Items.MaskPiece(3), "INV_MASKPIECE1", "INV_MASKPIECE2");

        var view = ViewThroughTheMask();
        Item("INV_BROKENMASK", Ep8Items.BrokenMask(), new ep8_inv_brokenmask_Component { ui = view, Color_Tint = new(1, .8f, .74f) }).Clicks();
        view.SetParent(Carried[^1]);
    }

    void AddPiece(string name, Cut look, string one, string other)
    {
        var graph = new ep8_inv_maskpiece_Component
        {
            THE_OTHER_PIECE_1 = one,
            THE_OTHER_PIECE_2 = other,
            broken_mask = FullImage(Ep8Items.BrokenMask()),
            Joining = joining,
        };
        Item(name, look, graph).Fits(one, other);
    }

    /// <summary>It clears no sooner than the theatre begins to murmur, so that nobody leaves before the sound that the stage has to stop.</summary>
    static SceneObject ViewThroughTheMask()
    {
        var view = new SceneObject("View through the mask");
        view.Add(new Canvas { Order = UiLayers.RoomTexts });
        view.Add(new Rectangle { Size = new(Scene.View, Scene.Height) });
        view.Add(
            new Image
            {
                Sprite = new(Ep8Stagecraft.ThroughTheMask()),
                Color = Color.White with { A = 0 },
                TakesPointer = false,
            }
        );
        view.Add(
            new Animator
            {
                Controller = new AnimatorController()
                    .Add("Idle", new("Idle", 1))
                    .Add("fade_in", Fade("fade_in", 1, 0, 1))
                    .Add("fade_out", Fade("fade_out", 3, 1, 0)),
            }
        );
        return view;
    }

    static AnimationClip Fade(string name, float seconds, float from, float to) =>
        new(name, seconds) { Tracks = [Track.Numbers<SceneObject>(Animation.SetAlpha, (0, from), (seconds, to))] };
}
