using System;

namespace ZentrikFootball;

/// <summary>The national scouting report: the talent of every region at every position, once it has been bought.</summary>
sealed class ScoutingReportDialog
{
    static readonly ScoutingRegion[] regions = Enum.GetValues<ScoutingRegion>();

    readonly HubDialog purchase;
    readonly HubDialog report;
    readonly HubTable<Position> table;
    readonly Label offer;
    readonly Label funds;
    readonly Button purchaseButton;

    public ScoutingReportDialog(HubWindow owner, Action purchased)
    {
        purchase = owner.AddDialog("National scouting report", 700, 380);
        purchase.Body.Paragraph(HubDialog.Padding, 76, purchase.InnerWidth, 60,
            "Grades the best prospects of every region at every position.");
        offer = purchase.Body.Text(HubDialog.Padding, 150, purchase.InnerWidth, "", TextStyle.Button, color: Palette.Yellow);
        funds = purchase.Body.Text(HubDialog.Padding, 188, purchase.InnerWidth, "", TextStyle.Label);
        purchaseButton = purchase.AddConfirm("Purchase", () =>
        {
            var league = FranchiseManager.self.League;
            if (!purchase.Conclude(league.Scouting.PurchaseScoutingReport()))
                return;
            purchased();
            Show(league);
        });

        report = owner.AddDialog("National scouting report", 1240, 650);
        report.RenameCancel("Close");
        TableColumn[] columns =
            [new("Pos", 100),
                .. regions.SelectMany(static region => new TableColumn[] { new(HubText.Of(region), 196), new("", 72, Align.Left) })];
        table = new(report.Body, HubDialog.Padding, 84, report.InnerWidth, 470, columns);
    }

    public void Show(FranchiseLeague league)
    {
        if (league.Data.scoutingReportPurchased)
        {
            table.Show(TeamAttributes.allPositions, (line, position) => FillLine(league, line, position));
            report.Show();
            return;
        }
        var isForSale = !league.Data.draftCompleted;
        offer.Text = isForSale
            ? $"PURCHASE {league.Calendar.SeasonYear} NATIONAL SCOUTING REPORT FOR {Money.Long(Scouting.scoutingReportCost)}"
            : Scouting.NextClassNote;
        funds.Text = $"AVAILABLE FUNDS: {Money.Long(league.Finances.Funds)}";
        purchaseButton.IsInteractable = isForSale;
        purchase.Show(isForSale ? purchaseButton : null);
    }

    static void FillLine(FranchiseLeague league, HubLine line, Position position)
    {
        line.Set(position);
        foreach (var (i, region) in regions.Index())
        {
            var rating = league.Scouting.GetRegionRatingByPosition(region, position);
            line.ShowBar(1 + 2 * i, rating);
            line.Cells[2 + 2 * i].Text = Scouting.GetGradeFromNumber(rating);
        }
    }
}
