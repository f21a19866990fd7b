using System;

namespace ZentrikFootball;

/// <summary>The club's facilities by category: their condition, what they cost, and their purchase.</summary>
public sealed class FacilitiesManager : HubWindow
{
    const float ListWidth = 1000, TableTop = Top + Measures.ControlHeight, TableHeight = 280;

    static readonly string[] categoryNames = [.. Facility.All.Select(static facility => facility.Category).Distinct()];

    static readonly TableColumn[] columns =
        [new("Facility", 320, Align.Left), new("Condition", 220, Align.Left), new("Operating cost", 220, Align.Right),
            new("Price", 220, Align.Right)];

    public Image itemLogo_Img = null!;
    public Label itemTitle_Txt = null!, itemDescription_Txt = null!, totalOperatingCost_Txt = null!, instruction_Txt = null!;
    public Button purchaseButton = null!, confirmButton = null!;

    readonly List<(Facility Facility, Image Bar)> overview = [];
    TabStrip categories = null!;
    HubTable<Facility> table = null!;
    HubDialog confirmation = null!;
    Label fundsAfter = null!;

    protected override Control? DefaultControl => table.SelectedButton;

    Facilities Facilities => League.Facilities;

    protected override void Build(Layout window)
    {
        AddBusinessBanner("Facilities");
        categories = new(window, Left, Top, ListWidth, categoryNames, _ => ShowItemDisplayList(0));
        table = new(window, Left, TableTop, ListWidth, TableHeight, columns)
        {
            Highlighted = SelectFacilityItem,
            Picked = _ => purchaseButton.Press(),
        };
        table.Frame.Legend.Text =
            "A purchase lifts morale and saves running costs. Good facilities, except the field, lift it again each season.";
        BuildOverview(window);
        BuildDetails(window.Panel(Left + ListWidth + Measures.Gap, Top, FullWidth - ListWidth - Measures.Gap, FullHeight));
        Commands.Bumpers("category", categories.Step);
        confirmation = AddDialog("Facility", 640, 372);
        instruction_Txt = confirmation.Body.Paragraph(HubDialog.Padding, 80, confirmation.InnerWidth, 64, "", TextStyle.Button);
        fundsAfter = confirmation.Body.ValueLine(HubDialog.Padding, 176, confirmation.InnerWidth, "Funds after the purchase");
        confirmation.Body.Text(HubDialog.Padding, 216, confirmation.InnerWidth, "Next year's salaries are paid from these funds.",
            TextStyle.Cell, color: Palette.LightGray);
        confirmButton = confirmation.AddConfirm("Purchase", CompletePurchase);
    }

    protected override void Open() => categories.Select(0);

    protected override void Leave() => Franchise.ShowFrontOfficeTab();

    void BuildOverview(Layout window)
    {
        const float OverviewTop = TableTop + TableHeight + Measures.Gap, Step = (ListWidth - 24) / 4;
        var panel = window.Panel(Left, OverviewTop, ListWidth, Measures.ContentBottom - OverviewTop, "All facilities");
        totalOperatingCost_Txt = panel.Caption(400, 28, ListWidth - 424, "", Align.Right);
        foreach (var (column, category) in categoryNames.Index())
        {
            foreach (var (row, facility) in Facility.All.Where(facility => facility.Category == category).Index())
            {
                panel.Caption(24 + column * Step, 78 + row * 58, Step - 24, facility.Name);
                overview.Add((facility, panel.Bar(24 + column * Step, 100 + row * 58, Step - 24)));
            }
        }
    }

    void BuildDetails(Layout panel)
    {
        var inner = panel.Width - 48;
        itemLogo_Img = panel.Picture((panel.Width - 300) / 2, 32, 300, 300);
        itemTitle_Txt = panel.Text(24, 380, inner, "", TextStyle.Title);
        itemDescription_Txt = panel.Paragraph(24, 420, inner, 190, "", TextStyle.Label, Palette.LightGray);
        purchaseButton = panel.Button(24, panel.Height - 80, inner, "Repair", ShowConfirmPurchaseWindow, ButtonLook.Main, height: 56);
    }

    Color ColorOf(Facility facility) => ZentrikFootballColors.facilityConditions[(int)Facilities.ConditionOf(facility.Item)];

    void ShowItemDisplayList(int selectedIndex)
    {
        table.Show(Array.FindAll(Facility.All, facility => facility.Category == categoryNames[categories.Index]), FillLine, selectedIndex);
        totalOperatingCost_Txt.Text = $"Operating cost a year: {Money.Long(Facilities.GetTotalOperatingCosts())}";
        foreach (var (facility, bar) in overview)
        {
            bar.FillAmount = (float)Facilities.ConditionOf(facility.Item) / (int)FacilityConditions.EXCELLENT;
            bar.Color = ColorOf(facility);
        }
        SelectDefault();
    }

    void FillLine(HubLine line, Facility facility)
    {
        var price = Facilities.GetCostForFacilityItem(facility.Item);
        var operatingCost = Facilities.IsInstalled(facility.Item) ? Money.Long(Facilities.GetOperatingCost(facility.Item)) : "-";
        line.Set(facility.Name, HubText.Of(Facilities.ConditionOf(facility.Item)), operatingCost, price == 0 ? "-" : Money.Long(price));
        line.Cells[1].Color = ColorOf(facility);
    }

    void SelectFacilityItem(Facility facility)
    {
        var price = Facilities.GetCostForFacilityItem(facility.Item);
        var verb = Facilities.IsInstalled(facility.Item) ? "Repair" : "Install";
        itemLogo_Img.Show(HubArt.Facility(facility.Item));
        itemTitle_Txt.Text = facility.Name;
        itemDescription_Txt.Text = facility.Description;
        purchaseButton.IsInteractable = price > 0;
        purchaseButton.SetCaption(price > 0 ? $"{verb} for {Money.Short(price)}" : "In excellent condition");
    }

    void ShowConfirmPurchaseWindow()
    {
        var facility = table.Selected;
        var verb = Facilities.IsInstalled(facility.Item) ? "REPAIR" : "INSTALL NEW";
        var price = Facilities.GetCostForFacilityItem(facility.Item);
        instruction_Txt.Text = $"{verb} {facility.Name} FOR {Money.Long(price)}?";
        fundsAfter.ShowBalance(League.Finances.Funds - price);
        confirmation.Show(confirmButton);
    }

    void CompletePurchase()
    {
        if (!confirmation.Conclude(Facilities.Purchase(table.Selected.Item)))
            return;
        Commit($"{table.Selected.Name} NOW EXCELLENT");
        ShowItemDisplayList(table.SelectedIndex);
    }
}
