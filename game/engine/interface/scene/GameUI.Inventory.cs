namespace Lantern;

// What is carried hangs from a thread; the controller knows where.
sealed partial class GameUI
{
    const float BarTop = 848,
        BarHeight = View.Height - BarTop;
    const float FirstTag = 150,
        NextTag = 210,
        TagSize = 172;

    void AddInventory()
    {
        var frame = root.InventoryFrame = new() { ThinkFadeDuration = .3f };
        var bar = Frame("Inventory", UiLayers.Bar, frame);
        var table = bar.Add("bg", 0, BarTop, View.Width, BarHeight).Group().Shade(PanelBackgrounds.Bar, margin: 72);
        table.Add("thread", 0, BarTop, View.Width, 16).Picture(PanelBackgrounds.Line, margin: 8);
        frame.BgGroup = table.Get<CanvasGroup>();
        var items = bar.Add("items").Group();
        frame.ItemGroup = items.Get<CanvasGroup>();
        frame.Items = [.. Enumerable.Range(0, 9).Select(i => Slot(items, frame, i))];

        // a thought can be read in the dark
        var thoughts = bar.Add("thoughts").On(UiLayers.Speech);
        var ground = thoughts.Add("ground", 0, BarTop - 60, View.Width, BarHeight + 60).Shade(PanelBackgrounds.Dusk);
        frame.Think = thoughts.Add("think", 80, BarTop + 26, View.Width - 160, BarHeight - 40).Text().Get<Label>();
        ground.With(new FadesWith(() => frame.Think.Alpha));
        var beta = thoughts.Add("beta", 1240, BarTop - 92, 620, 80).Button(frame.BetaButton_Click);
        frame.BetaButton = beta.Get<Button>();
        frame.Beta = beta.Add("text").Text(TextAnchor.MiddleRight, colour: UiColors.Cream).Get<Label>();
    }

    static CanvasGroup Slot(ControlBuilder items, FrameInventory frame, int number)
    {
        var middle = FirstTag + NextTag * number;
        var slot = items.Add($"slot {number + 1}", middle - NextTag / 2, BarTop, NextTag, BarHeight).Group();
        Button? button = null;
        var tag = slot.Add("tag", middle - NextTag / 2, BarTop, NextTag, BarHeight)
            .Button(() => frame.InventoryButtonClick(button!))
            .With(new MobileInventoryButton { inventory = frame });
        button = tag.Get<Button>();
        button.Normal = .96f;
        var knot = BarTop + PanelBackgrounds.Sag(middle);
        tag.Add("image", middle - TagSize / 2, knot, TagSize, TagSize).With(new TagImage { Button = button, TakesPointer = false });
        tag.Add("knot", middle - 6, knot - 5, 12, 10).Picture(PanelBackgrounds.Tie, margin: 2);
        tag.Add("text", middle - 400, 1012, 800, 68).Text().With(new StaysInSight { Middle = middle });
        return slot.Get<CanvasGroup>();
    }
}
